import type { ReactNode } from 'react';
import { StyledSafeAreaView } from '@/ui/base/StyledSafeAreaView';
import { Header } from '@/ui/layout/Header';
import { StyledTabContent } from '@/ui/layout/StyledTabContent';

interface SettingsContentProps {
  children?: ReactNode;
  /** Without it the header leads one screen back. */
  onPressBack?: () => void;
  showBackButton?: boolean;
  title: string;
}

/** A page of settings: its title over a column of cards. */
export const SettingsContent = ({
  children,
  onPressBack,
  showBackButton,
  title,
}: SettingsContentProps) => (
  <StyledSafeAreaView>
    <Header onPress={onPressBack} showBackButton={showBackButton} title={title} />
    <StyledTabContent isScrollView>{children}</StyledTabContent>
  </StyledSafeAreaView>
);
