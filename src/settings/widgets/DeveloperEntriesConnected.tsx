import { useDispatch, useSelector } from 'react-redux';
import { selectMeSub } from '@/account/state/me';
import { splitLoginFormUser } from '@/server/model/loginFormUser';
import { refreshAuthorization, requestAuthorization } from '@/server/state/auth';
import { THEMES } from '@/theme/themes';
import { changeActiveTheme } from '../state/theme';
import { Navigation } from './Navigation';
import { NavigationListItem } from './NavigationListItem';

/** For developers: sign-in requests at will, and every look. */
export function DeveloperEntriesConnected() {
  const dispatch = useDispatch();
  const login = splitLoginFormUser(useSelector(selectMeSub));
  return (
    <Navigation>
      <NavigationListItem
        // Nobody keeps the password, so this is a sign-in that the service refuses.
        onPress={() => dispatch(requestAuthorization({ ...login, password: '' }))}
        text="Auth: Authorize Auth"
      />
      <NavigationListItem
        onPress={() => dispatch(refreshAuthorization())}
        text="Auth: Refresh Auth"
      />
      {Object.keys(THEMES).map((name) => (
        <NavigationListItem
          key={name}
          onPress={() => dispatch(changeActiveTheme(name))}
          text={`Theme: ${name}`}
        />
      ))}
    </Navigation>
  );
}
