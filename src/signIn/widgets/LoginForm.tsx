import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { isValidString, stringStartsOrEndsWithSpace } from '@/core/strings';
import { useIntl } from '@/intl/model/useIntl';
import { splitLoginFormUser } from '@/server/model/loginFormUser';
import type { AuthCredentials } from '@/server/state/auth';
import { TextControl } from '@/ui/controls/TextControl';

interface LoginFormProps {
  /** The `user@account` of the last sign-in attempt. */
  loginFormUser?: string;
  onChange: (credentials: AuthCredentials) => void;
}

type FieldName = 'accountName' | 'userName' | 'password';

/**
 * Passes values on exactly as typed. Leading or trailing spaces get a warning and are not trimmed.
 */
export function LoginForm({ loginFormUser = '', onChange }: LoginFormProps) {
  const { translate } = useIntl();
  const [texts, setTexts] = useState({ ...splitLoginFormUser(loginFormUser), password: '' });
  // Several fields can change before the next render, so state alone would be stale.
  const latest = useRef(texts);
  const userName = useRef<TextInputInstance>(null);
  const password = useRef<TextInputInstance>(null);

  const createField = (name: FieldName, warning: string) => {
    const hasWarning = stringStartsOrEndsWithSpace(texts[name]);
    return {
      autoCapitalize: 'none',
      autoComplete: 'off',
      autoCorrect: false,
      hasInputWarning: hasWarning,
      hint: hasWarning ? translate(warning) : '',
      importantForAutofill: 'no',
      onChange: (text: string) => {
        latest.current = { ...latest.current, [name]: text };
        setTexts(latest.current);
        onChange({
          ...latest.current,
          isValid: Object.values(latest.current).every(isValidString),
        });
      },
      selectTextOnFocus: true,
      value: texts[name],
    } as const;
  };

  return (
    <>
      <TextControl
        {...createField('accountName', 'cvl_account_name_contains_spaces')}
        label={translate('cvl_login-rovanta-account-name')}
        onSubmitEditing={() => userName.current?.focus()}
        returnKeyType="next"
        submitBehavior="submit"
        testId="input_login_account-name"
      />
      <TextControl
        {...createField('userName', 'cvl_user_name_contains_spaces')}
        label={translate('cvl_username')}
        onSubmitEditing={() => password.current?.focus()}
        ref={userName}
        returnKeyType="next"
        submitBehavior="submit"
        testId="input_login_username"
      />
      <TextControl
        {...createField('password', 'cvl_password_contains_spaces')}
        // While the password is shown, the iPhone's default keyboard types ’ for '.
        keyboardType="ascii-capable"
        label={translate('rv_password')}
        ref={password}
        returnKeyType="done"
        secureTextEntry
        testId="input_login_password"
      />
    </>
  );
}
