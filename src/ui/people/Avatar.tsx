import type { ImageStyle } from 'expo-image';
import type { ComponentProps } from 'react';
import { View, type StyleProp } from 'react-native';
import { avatarImageUrl } from '@/frame/links/links';
import { cn } from '@/theme/cn';
import { tv } from '@/theme/tv';
import { Image } from '../Image';

const avatarVariants = tv({
  base: 'relative shrink-0 overflow-hidden rounded-full',
  variants: {
    size: { xs: 'h-6 w-6', sm: 'h-8 w-8', default: 'h-10 w-10', lg: 'h-12 w-12', xl: 'h-16 w-16' },
  },
  defaultVariants: { size: 'default' },
});

interface AvatarProps extends ComponentProps<typeof View> {
  size?: 'xs' | 'sm' | 'default' | 'lg' | 'xl';
  /** The person's name, unless it stands beside the picture. */
  alt?: string;
}

/** A round frame: an `AvatarImage` over an `AvatarFallback`, which shows until the picture does. */
export function Avatar({ size, alt, className, ...props }: AvatarProps) {
  const spoken = alt ? ({ role: 'img', 'aria-label': alt } as const) : { 'aria-hidden': true };
  return <View {...spoken} className={cn(avatarVariants({ size }), className)} {...props} />;
}

interface AvatarImageProps {
  source?: { uri?: string | null };
  alt?: string;
  style?: StyleProp<ImageStyle>;
}

export function AvatarImage({ source, alt, style }: AvatarImageProps) {
  if (!source?.uri) return null;
  return (
    <View className="absolute inset-0 z-1">
      <Image
        source={{ uri: avatarImageUrl(source.uri, 48) }}
        alt={alt}
        contentFit="cover"
        // A recycled row would otherwise show the last person's face for a moment.
        recyclingKey={source.uri}
        style={[{ width: '100%', height: '100%', borderRadius: 9999 }, style]}
      />
    </View>
  );
}

export function AvatarFallback({ className, ...props }: ComponentProps<typeof View>) {
  return (
    <View
      className={cn('h-full w-full items-center justify-center overflow-hidden rounded-full bg-muted', className)}
      {...props}
    />
  );
}
