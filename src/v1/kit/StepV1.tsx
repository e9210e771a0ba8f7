import type { ComponentProps } from 'react';
import { kitLook } from '@/components/kit/kitLook';
import { Step } from '@/components/kit/Step';
import { themeV1 } from '../brand/themeV1';

const look = { ...kitLook, buttonColor: themeV1.buttonColor };

/** How far the user has come on legacy pages that follow each other. */
export const StepV1 = (props: Omit<ComponentProps<typeof Step>, 'look'>) => <Step {...props} look={look} />;
