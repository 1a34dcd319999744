/*
 * Resolves a display name and an account line from the signed-in user's data and shows them beside
 * the initials. The two are worked out separately, so either text can be missing without affecting
 * the other.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectMeData, selectMeSub } from '@/account/state/me';
import { combineStrings, isValidString } from '@/core/strings';
import { splitLoginFormUser } from '@/server/model/loginFormUser';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { InitialsIcon } from '@/ui/layout/InitialsIcon';

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  return StyleSheet.create({
    row: { alignItems: 'center', flexDirection: 'row', gap: 1.5 * gutter, minHeight: 50 },
    texts: { flex: 1 },
    name: { ...theme.fonts.mediumTitle, color: theme.moreViewTextColor },
    account: { color: theme.moreViewTextColor },
  });
};

/** The signed-in user's initials, name and account. */
export function InitialsConnected() {
  const styles = useStyles(createStyles);
  const me = useSelector(selectMeData);
  const { accountName, userName } = splitLoginFormUser(useSelector(selectMeSub));
  // The first valid string wins, so an empty or non-string `preferred_username` falls through to
  // the next candidate. With none, `name` is undefined.
  const name = [me.preferred_username, me.preferredUsername, userName].find(isValidString);
  const account = combineStrings([accountName, userName], ' - ');
  return (
    <View style={styles.row}>
      <InitialsIcon>{name}</InitialsIcon>
      <View style={styles.texts}>
        {name ? <Text style={styles.name}>{name}</Text> : null}
        {account ? <Text style={styles.account}>{account}</Text> : null}
      </View>
    </View>
  );
}
