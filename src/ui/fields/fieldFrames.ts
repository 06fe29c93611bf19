import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

export type FieldFrame = ComponentRef<typeof View>;

const frames = new Set<RefObject<FieldFrame | null>>();
const listeners = new Set<() => void>();

export function addFrame(frame: RefObject<FieldFrame | null>) {
  frames.add(frame);
  return () => void frames.delete(frame);
}

export function frameAround(field: FieldFrame): FieldFrame | undefined {
  const frame = [...frames].find(({ current }) => current?.contains(field));
  return frame?.current ?? undefined;
}

export const reportNewHeight = () => listeners.forEach((listener) => listener());

export function onNewHeight(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
