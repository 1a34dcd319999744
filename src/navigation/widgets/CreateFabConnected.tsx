import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { selectAppIsKeyboardVisible } from '@/core/state/app';
import { useIntl } from '@/intl/model/useIntl';
import { useTheme } from '@/theme/ThemeContext';
import { StyledFloatingActionButton } from '@/ui/controls/StyledFloatingActionButton';
import { StyledFloatingActionButtonItem } from '@/ui/controls/StyledFloatingActionButtonItem';
import type { IconProps } from '@/ui/icons/Icon';

interface CreateFabProps {
  Icon: ComponentType<IconProps>;
  iconSize?: string;
  labelKey: string;
  onPress: () => void;
  testId: string;
}

/** A floating button whose one action opens an editor. Hidden while the keyboard is open. */
export function CreateFabConnected({ Icon, iconSize = '30', labelKey, ...item }: CreateFabProps) {
  const { floatingActionButtonIconFillColor: fill } = useTheme();
  const { translate } = useIntl();
  if (useSelector(selectAppIsKeyboardVisible)) return null;
  return (
    <StyledFloatingActionButton>
      <StyledFloatingActionButtonItem
        {...item}
        hideOnPress
        label={translate(labelKey)}
        onRenderIcon={() => <Icon fill={fill} height={iconSize} width={iconSize} />}
      />
    </StyledFloatingActionButton>
  );
}
