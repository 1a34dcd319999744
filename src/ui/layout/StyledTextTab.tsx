import { Tab, type TabProps } from './Tab';

export const StyledTextTab = ({ testId = 'styled-text-tab', ...props }: TabProps) =>
  props.text ? <Tab {...props} testId={testId} /> : null;
