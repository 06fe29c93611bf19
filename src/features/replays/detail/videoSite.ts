import { VIDEO_PLAYER_ORIGIN, VIDEO_SITE_ORIGIN, VIDEO_UPLOADER_ORIGIN } from '@/platform/config';

/** Starts at once, in high quality and without the comments that viewers let fly over the picture. */
export const bilibiliEmbedUrl = (bvid: string, page: number) =>
  `${VIDEO_PLAYER_ORIGIN}/player.html?bvid=${encodeURIComponent(bvid)}&page=${page}&high_quality=1&danmaku=0&autoplay=1`;

export const videoUrl = (bvid: string) => `${VIDEO_SITE_ORIGIN}/video/${encodeURIComponent(bvid)}`;

/** Of uploaders without an id, the site itself. */
export const uploaderUrl = (mid?: number) => `${VIDEO_UPLOADER_ORIGIN}/${mid ?? ''}`;
