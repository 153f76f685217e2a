import type { ReactNode } from 'react';

export { OnboardingProvider } from './provider';
export { OnboardingStep } from './step';

export const OnboardingContainer = ({ children }: { children: ReactNode }) => children;
