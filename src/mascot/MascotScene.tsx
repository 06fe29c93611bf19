import { memo, useRef, type ComponentRef } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

import { cn } from '@/theme/cn';

import { MascotProvider } from './MascotProvider';
import { AsleepScene } from './scenes/AsleepScene';
import { CoverScene } from './scenes/CoverScene';
import { EmptyChestScene } from './scenes/EmptyChestScene';
import { ErrorScene } from './scenes/ErrorScene';
import { LockedScene } from './scenes/LockedScene';
import { LostScene } from './scenes/LostScene';
import { NoReviewScene } from './scenes/NoReviewScene';
import { OfflineScene } from './scenes/OfflineScene';
import { SearchScene } from './scenes/SearchScene';
import { SuccessScene } from './scenes/SuccessScene';
import { WaitingScene } from './scenes/WaitingScene';
import { WelcomeScene } from './scenes/WelcomeScene';

// All twelve come with the app: "offline" must be drawable exactly when nothing more can be fetched.
const SCENES = {
  lost: LostScene,
  error: ErrorScene,
  offline: OfflineScene,
  locked: LockedScene,
  search: SearchScene,
  noReview: NoReviewScene,
  emptyChest: EmptyChestScene,
  asleep: AsleepScene,
  waiting: WaitingScene,
  success: SuccessScene,
  welcome: WelcomeScene,
  cover: CoverScene,
};

export type MascotSceneName = keyof typeof SCENES;

export const MASCOT_SCENE_NAMES = Object.keys(SCENES) as MascotSceneName[];

type Props = {
  name: MascotSceneName;
  className?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * A small picture of the mascot, as wide as its parent unless `className` says otherwise. It is decoration:
 * screen readers skip it and touches pass through. "cover" has no shape of its own and fills the caller's box.
 */
export const MascotScene = memo(function MascotScene({ name, className, style }: Props) {
  const host = useRef<ComponentRef<typeof View>>(null);
  const Scene = SCENES[name];
  const isCover = name === 'cover';

  return (
    <View
      ref={host}
      aria-hidden
      accessible={false}
      className={cn('w-full', className)}
      style={[{ pointerEvents: 'none' }, style]}
    >
      {/* The shape is a view of its own: Android would take its height from the width before a `max-w-…`. */}
      <View style={isCover ? { flex: 1 } : { aspectRatio: 400 / 220 }}>
        <Svg
          width="100%"
          height="100%"
          viewBox={isCover ? '0 0 240 320' : '0 0 400 220'}
          preserveAspectRatio={isCover ? 'xMidYMid slice' : undefined}
        >
          <MascotProvider animated={!isCover} host={host}>
            <Scene />
          </MascotProvider>
        </Svg>
      </View>
    </View>
  );
});
