import { Tab, type TabProps } from './Tab';

export const StyledTextTab = ({ testId = 'styled-text-tab', ...properties }: TabProps) =>
  properties.text ? <Tab {...properties} testId={testId} /> : null;
