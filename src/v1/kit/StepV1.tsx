import type { ComponentProps } from 'react';
import { Step } from '@/components/kit/Step';
import { kitLookV1 } from './kitLookV1';

/** How far the user has come on legacy pages that follow each other. */
export const StepV1 = (props: Omit<ComponentProps<typeof Step>, 'look'>) => <Step {...props} look={kitLookV1} />;
