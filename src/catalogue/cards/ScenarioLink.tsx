import type { ComponentProps } from 'react';
import { cn } from '@/theme/cn';
import { ScenarioPressable } from '../ScenarioPressable';

/** The outside of every card. */
export function ScenarioLink({ className, ...props }: ComponentProps<typeof ScenarioPressable>) {
  return <ScenarioPressable role="button" className={cn('active:opacity-80', className)} {...props} />;
}
