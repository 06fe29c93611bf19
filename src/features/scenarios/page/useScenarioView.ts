import { useEffect } from 'react';
import { apiClient } from '@/frame/api/apiClient';
import { keyValueStorage } from '@/platform/keyValueStorage';

const VISITOR_KEY = 'orvanel_visitor_id';

/** Counts a visit of the scenario's page. Nobody waits for it, and nobody needs to know if it fails. */
export function useScenarioView(id: string | undefined, lng: string) {
  useEffect(() => {
    if (id) recordView(id, lng).catch(() => undefined);
  }, [id, lng]);
}

async function recordView(id: string, lng: string) {
  await apiClient.v2.module.recordView.mutate({ id, visitorId: await visitorId(), lng });
}

/** Tells this installation from others, without telling whose it is. */
async function visitorId() {
  const known = await keyValueStorage.getItem(VISITOR_KEY);
  if (known) return known;
  const made = `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 12)}`;
  await keyValueStorage.setItem(VISITOR_KEY, made);
  return made;
}
