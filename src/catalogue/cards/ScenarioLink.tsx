import { useRouter } from 'expo-router';
import type { ComponentProps } from 'react';
import { cn } from '@/theme/cn';
import { ScenarioPressable } from '../ScenarioPressable';

/** The outside of every card. */
export function ScenarioLink({ scenario, className, ...props }: ComponentProps<typeof ScenarioPressable>) {
  const router = useRouter();
  return (
    <ScenarioPressable
      scenario={scenario}
      role="button"
      onPress={() => router.push({ pathname: '/scenario/[id]', params: { id: scenario._id } })}
      className={cn('active:opacity-80', className)}
      {...props}
    />
  );
}
