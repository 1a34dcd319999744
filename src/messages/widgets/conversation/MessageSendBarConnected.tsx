import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { hasObjectSendMessageControlFlag } from '@/account/model/recordPermissions';
import { getCounter } from '@/core/lists';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { selectObjectsData } from '@/objects/state/enrichedObjects';
import { growingInputStyle, useGrowingInput } from '@/platform/growingInput';
import { reopenKeyboard } from '@/platform/reopenKeyboard';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/base/Text';
import { getTestId } from '@/ui/base/testId';
import { createFieldStyles } from '@/ui/controls/fieldStyles';
import { ChevronIcon } from '@/ui/icons/ChevronIcon';
import type { IconProps } from '@/ui/icons/Icon';
import { READABLE_WIDTH } from '@/ui/layout/StyledTabContent';
import { isSendableText } from '../../model/textMessages';
import {
  changeMessageModuleText,
  createSelectMessagesModuleMessageStatusSending,
  createSelectMessagesModuleMessageText,
} from '../../state/messagesModule';
import { sendTextMessage } from '../../state/textMessages';
import { MessageActionButton } from './MessageActionButton';

interface MessageSendBarProps {
  /** Rendered before the text field. */
  children: ReactNode;
  objectId: string;
}

const MAX_LENGTH = 500;
const MAX_LENGTH_HINT_THRESHOLD = 400;

const createStyles = (theme: Theme) => {
  const gutter = px(theme.gridGutter);
  const { frame, frameFocus, frameWarning } = createFieldStyles(theme);
  return StyleSheet.create({
    background: { backgroundColor: theme.messageSendBarBackground },
    bar: {
      alignItems: 'center',
      alignSelf: 'center',
      flexDirection: 'row',
      gap: gutter,
      maxWidth: READABLE_WIDTH,
      padding: gutter,
      width: '100%',
    },
    frame: {
      ...frame,
      backgroundColor: theme.messageSendBarInputBackground,
      flex: 1,
      flexDirection: 'column',
      justifyContent: 'center',
      maxHeight: 140,
    },
    frameFocus,
    frameWarning,
    input: {
      ...theme.fonts.regularBody,
      ...growingInputStyle,
      color: theme.textInputColor,
      flexShrink: 1,
      outlineStyle: 'solid',
      outlineWidth: 0,
      padding: gutter,
      textAlignVertical: 'top',
    },
    hint: {
      ...theme.fonts.smallLabel,
      color: theme.maxLengthHintColor,
      paddingHorizontal: gutter,
      paddingVertical: 4,
    },
    sendIcon: { transform: [{ rotate: '90deg' }] },
  });
};

function SendIcon(props: IconProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.sendIcon}>
      <ChevronIcon {...props} />
    </View>
  );
}

/** Edits and sends the vehicle's draft. Renders nothing if the user may not write to the vehicle. */
export function MessageSendBarConnected({ children, objectId }: MessageSendBarProps) {
  const styles = useStyles(createStyles);
  const { textInputPlaceholderTextColor } = useTheme();
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const canSend = useSelector((state: State) =>
    hasObjectSendMessageControlFlag(selectObjectsData(state)[objectId]),
  );
  const isSending = useSelector(createSelectMessagesModuleMessageStatusSending(objectId));
  const messageText = useSelector(createSelectMessagesModuleMessageText(objectId));
  const [hasFocus, setHasFocus] = useState(false);
  const input = useGrowingInput();
  if (!canSend) return null;

  const left = Math.max(MAX_LENGTH - messageText.length, 0);
  return (
    <View style={styles.background}>
      <View style={styles.bar}>
        {children}
        <View
          style={[styles.frame, hasFocus && styles.frameFocus, left === 0 && styles.frameWarning]}
        >
          <TextInput
            {...getTestId('message-send-bar-text-input')}
            accessibilityLabel={translate('cvl_new_message')}
            maxLength={MAX_LENGTH}
            multiline
            onBlur={() => setHasFocus(false)}
            onChangeText={(text) => dispatch(changeMessageModuleText(text, objectId))}
            onFocus={() => setHasFocus(true)}
            onPress={() => reopenKeyboard(input.current)}
            placeholder={translate('cvl_new_message')}
            placeholderTextColor={textInputPlaceholderTextColor}
            ref={input}
            style={styles.input}
            value={messageText}
          />
          {messageText.length >= MAX_LENGTH_HINT_THRESHOLD && (
            <Text style={styles.hint}>
              {translate('cvl_characters_left', { charsLeft: getCounter(left, MAX_LENGTH) })}
            </Text>
          )}
        </View>
        <MessageActionButton
          disabled={!isSendableText(messageText)}
          icon={SendIcon}
          isBusy={isSending}
          labelKey="cvl_orders_send"
          onPress={() => dispatch(sendTextMessage({ messageText, objectId }))}
          testId="message-send-bar-send-button"
        />
      </View>
    </View>
  );
}
