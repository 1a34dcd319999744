import type { ReactNode } from 'react';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';
import { Header } from '@/ui/layout/Header';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';

interface SettingsContentProps {
  children?: ReactNode;
  /** Defaults to going back one screen. */
  onPressBack?: () => void;
  title: string;
}

/** The layout of a settings screen: a header above a column of cards. */
export const SettingsContent = ({ children, onPressBack, title }: SettingsContentProps) => (
  <StyledSafeAreaView>
    <Header onPress={onPressBack} title={title} />
    <StyledTabContent isScrollView>{children}</StyledTabContent>
  </StyledSafeAreaView>
);
