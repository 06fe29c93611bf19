import { Children, cloneElement, createContext, useContext, type ComponentProps, type ReactElement, type ReactNode } from 'react';
import { Text as NativeText } from 'react-native';
import { thinAccents } from '@/platform/thinAccents';
import { cn } from '@/theme/cn';
import { tv } from '@/theme/tv';

/** The look that a container, such as a button, gives to every text inside it. */
export const TextClassContext = createContext<string | undefined>(undefined);

export const textVariants = tv({
  base: 'text-base text-foreground',
  variants: {
    variant: {
      default: '',
      title: 'text-2xl font-bold',
      subtitle: 'text-lg font-semibold',
      caption: 'text-xs text-muted-foreground',
      muted: 'text-muted-foreground',
    },
    size: {
      xs: 'text-xs',
      sm: 'text-sm',
      md: 'text-base',
      lg: 'text-lg',
      xl: 'text-xl',
      '2xl': 'text-2xl',
    },
    weight: {
      normal: 'font-normal',
      medium: 'font-medium',
      semibold: 'font-semibold',
      bold: 'font-bold',
    },
  },
  defaultVariants: { variant: 'default' },
});

interface TextProps extends ComponentProps<typeof NativeText> {
  variant?: 'default' | 'title' | 'subtitle' | 'caption' | 'muted';
  size?: 'xs' | 'sm' | 'md' | 'lg' | 'xl' | '2xl';
  weight?: 'normal' | 'medium' | 'semibold' | 'bold';
  /** Wins over every class. */
  color?: string;
  /** Lends the look to the one child instead of drawing a text of its own. */
  asChild?: boolean;
}

export function Text({ variant, size, weight, color, asChild, className, style, ...props }: TextProps) {
  const inherited = useContext(TextClassContext);
  const classes = cn(textVariants({ variant, size, weight }), inherited, className);
  const look = {
    ...(props.role === 'heading' || EVEN.test(classes) ? evenLines(classes) : { className: classes }),
    style: color ? [{ color }, style] : style,
  };
  if (asChild) return cloneElement(Children.only(props.children) as ReactElement<TextProps>, look);
  // A browser reads out what has such a role, Android only what is a live region.
  const isSpoken = props.role === 'status' || props.role === 'alert';
  return (
    <NativeText {...look} accessibilityLiveRegion={isSpoken ? 'polite' : undefined} {...props}>
      {thinned(props.children)}
    </NativeText>
  );
}

/** Names and titles are written by strangers. */
function thinned(children: ReactNode): ReactNode {
  if (typeof children === 'string') return thinAccents(children);
  return Array.isArray(children) ? children.map(thinned) : children;
}

const EVEN = /text-(center|balance)/;

/** For titles and centred texts, where a last character alone on its line looks lost. */
const evenLines = (classes: string) => ({
  className: `${classes} text-balance`, // for browsers
  textBreakStrategy: 'balanced' as const, // for Android
});

export function Heading(props: TextProps) {
  return <Text role="heading" size="2xl" weight="bold" {...props} />;
}
