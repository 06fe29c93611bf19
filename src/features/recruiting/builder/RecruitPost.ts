/** What a post starts with. */
export interface RecruitPost {
  text: string;
  media: { type: 'Image'; url: string; mediaType: string; name: string }[];
}
