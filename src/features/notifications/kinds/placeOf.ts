import type { Href } from 'expo-router';

const PLACES = {
  Mod: (id: string) => `/scenario/${id}`,
  Rate: (id: string) => `/rate/${id}`,
  Topic: (id: string) => `/topic/${id}`,
  Collection: (id: string) => `/collection/${id}`,
  Status: (id: string) => `/status/${id}`,
  Play: (id: string) => `/play/${id}`,
  Changelog: (id: string) => `/community/changelog/${id}`,
} satisfies Record<string, (id: string) => Href>;

/** Where a record is read, by the service's name for its kind; nowhere for one that is gone or has no page. */
export function placeOf(kind: string | null | undefined, id: string | null | undefined): Href | undefined {
  return id && kind && Object.hasOwn(PLACES, kind) ? PLACES[kind as keyof typeof PLACES](id) : undefined;
}
