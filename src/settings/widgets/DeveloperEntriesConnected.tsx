/*
 * Renders a card of debugging shortcuts, where a press on an entry dispatches a single Redux
 * action. The two auth entries drive the sign-in state directly, and the rest are generated from
 * the keys of `THEMES`, so a theme added there gets an entry without a change here.
 */
import { useDispatch, useSelector } from 'react-redux';
import { selectMeSub } from '@/account/state/me';
import { splitLoginFormUser } from '@/server/model/loginFormUser';
import { refreshAuthorization, requestAuthorization } from '@/server/state/auth';
import { THEMES } from '@/theme/themes';
import { changeActiveTheme } from '../state/theme';
import { Navigation } from './Navigation';
import { NavigationListItem } from './NavigationListItem';

/** Developer tools: trigger auth requests and switch to any theme. */
export function DeveloperEntriesConnected() {
  const dispatch = useDispatch();
  // Spread first in the dispatch below, so the empty `password` wins over a field of that name in
  // this object.
  const login = splitLoginFormUser(useSelector(selectMeSub));
  return (
    <Navigation>
      <NavigationListItem
        // The password is never stored, so the server rejects this sign-in.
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
