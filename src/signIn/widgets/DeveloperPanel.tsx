/*
 * Lets a developer pick the server environment and flip the Keycloak options before signing in.
 * Current values are read from the store and changes are dispatched at once, so there is no
 * separate save step. Picking an environment also closes the panel, while the switches leave it
 * open so that both can be set.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { filterProdApiConfigs, getApiConfigNames } from '@/server/model/routes';
import { changeApiSelectedConfig, selectApiSelectedConfig } from '@/server/state/api';
import {
  changeKeycloak,
  changeKeycloakShortExpiration,
  selectAuthKeycloak,
  selectAuthKeycloakShortExpiration,
} from '@/server/state/auth';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { LABEL_BUTTON_TYPES } from '@/ui/controls/buttonTypes';
import { LabelButton } from '@/ui/controls/LabelButton';
import { SwitchToggle } from '@/ui/controls/SwitchToggle';
import { StyledCard } from '@/ui/layout/StyledCard';
import { StyledCardHeader } from '@/ui/layout/StyledCardHeader';

interface DeveloperPanelProps {
  /**
   * Called after an environment is picked, even if it was already the selected one.
   */
  onClose: () => void;
}

/** Developer-only, so not translated. */
const HEADLINES = { environments: 'Environments', keycloak: 'Keycloak' };

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    options: { paddingHorizontal: px(theme.gridGutter) },
    row: {
      alignItems: 'center',
      flexDirection: 'row',
      justifyContent: 'space-between',
      padding: px(theme.gridGutter),
    },
    text: { color: theme.smartFilterButtonsFontColor, flex: 1 },
  });

/** Selects the server configuration and the sign-in method in development and test builds. */
export function DeveloperPanel({ onClose }: DeveloperPanelProps) {
  const styles = useStyles(createStyles);
  const dispatch = useDispatch();
  const selectedConfig = useSelector(selectApiSelectedConfig);
  // The names become labels, React keys and test IDs, so they must be unique. The last button is
  // found by position: of three names, the one at index 2. An empty list leaves just the card's
  // header.
  const configNames = getApiConfigNames().filter(filterProdApiConfigs);
  // The `useSelector` calls inside this literal are valid because they run in a fixed order on
  // each render; an entry must not be added conditionally or in a loop. `change` is an action
  // creator that receives the new switch position. `AuthMain` dispatches `changeKeycloak(true)`
  // when it mounts, so switching Keycloak off lasts only until that screen mounts again.
  const switches = [
    { name: 'Keycloak', value: useSelector(selectAuthKeycloak), change: changeKeycloak },
    {
      name: 'Keycloak short expiration',
      value: useSelector(selectAuthKeycloakShortExpiration),
      change: changeKeycloakShortExpiration,
    },
  ];
  return (
    <>
      <StyledCard>
        <StyledCardHeader>{HEADLINES.environments}</StyledCardHeader>
        <View style={styles.options}>
          {configNames.map((name, index) => (
            <LabelButton
              buttonType={LABEL_BUTTON_TYPES.RADIO}
              isActive={name === selectedConfig}
              isLastButton={index === configNames.length - 1}
              key={name}
              onPress={() => {
                // The selection is dispatched before the panel closes, so the store has received
                // the new environment by the time `onClose` runs.
                dispatch(changeApiSelectedConfig(name));
                onClose();
              }}
              testId={`environment-picker-value-${name}`}
              text={name}
            />
          ))}
        </View>
      </StyledCard>
      <StyledCard>
        <StyledCardHeader>{HEADLINES.keycloak}</StyledCardHeader>
        {switches.map(({ name, value, change }) => (
          <View key={name} style={styles.row}>
            <Text style={styles.text}>{`${name} ${value ? 'enabled' : 'disabled'}`}</Text>
            <SwitchToggle
              accessibilityLabel={name}
              onToggle={(isOn) => dispatch(change(isOn))}
              value={value}
            />
          </View>
        ))}
      </StyledCard>
    </>
  );
}
