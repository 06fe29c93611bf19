import { Pressable } from 'react-native';
import { Picture } from '../Picture';
import type { PictureNode as MarkdownPictureNode } from './markdownTree';
import { useMarkdownView } from './MarkdownViewContext';

export function MarkdownPicture({ picture }: { picture: MarkdownPictureNode }) {
  const { look, onLinkPress } = useMarkdownView();
  const { url, alt, destination } = picture;
  const image = <Picture url={url} label={alt} maxHeight={look.pictureMaxHeight} isNeverEnlarged />;
  if (!destination) return image;
  return (
    <Pressable role="link" aria-label={alt} onPress={() => onLinkPress(destination)}>
      {image}
    </Pressable>
  );
}
