import { type ReactNode, Suspense } from 'react';
import { LoadingScreen } from '@/ui/base/LoadingScreen';

/** Stands in for a screen whose code is still being loaded. */
export const StyledSuspense = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={<LoadingScreen />}>{children}</Suspense>
);
