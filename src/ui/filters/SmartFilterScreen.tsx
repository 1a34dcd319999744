import type { ComponentProps, ReactNode } from 'react';
import { Header } from '@/ui/layout/Header';
import { SmartFilterButtonBar } from './SmartFilterButtonBar';
import { SmartFilterContainer } from './SmartFilterContainer';

interface SmartFilterScreenProps extends ComponentProps<typeof SmartFilterButtonBar> {
  /** A `SmartFilterScrollView` with the filter's cards, or a `PickList`. */
  children: ReactNode;
  counter?: number | string;
  title: string;
}

/** The frame of a filter screen: header, body and the reset and show buttons. */
export const SmartFilterScreen = ({
  children,
  counter,
  title,
  ...buttons
}: SmartFilterScreenProps) => (
  <SmartFilterContainer>
    <Header counter={counter} title={title} />
    {children}
    <SmartFilterButtonBar {...buttons} />
  </SmartFilterContainer>
);
