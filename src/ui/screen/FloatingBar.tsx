import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { GlassPanel } from '../GlassPanel';

interface FloatingBarProps {
  className?: string;
  /** Fully curved ends, unless given. */
  borderRadius?: number;
  children: ReactNode;
}

/** Buttons at the foot of a page, spread evenly. The page leaves 92 free under its last line. */
export function FloatingBar({ className, borderRadius, children }: FloatingBarProps) {
  const { isDark } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <GlassPanel
      className={cn('justify-evenly', className)}
      borderRadius={borderRadius}
      style={{
        position: 'absolute',
        left: 20,
        right: 20,
        bottom: bottom + 10,
        boxShadow: `0 8px 24px rgba(0, 0, 0, ${isDark ? 0.5 : 0.14})`,
      }}
    >
      {children}
    </GlassPanel>
  );
}
