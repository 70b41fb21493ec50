import { useState } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { useLater } from '@/utils/useLater';

const FIRST_PAUSE_MS = 3000;
const LONGEST_PAUSE_MS = 60_000;

interface BannerPictureProps {
  uri: string;
  style: StyleProp<ImageStyle>;
}

/** The ground of a banner. On a weak line it is asked for until it comes: some banners have no words. */
export function BannerPicture({ uri, style }: BannerPictureProps) {
  const later = useLater();
  const [failures, setFailures] = useState(0);
  const pause = Math.min(FIRST_PAUSE_MS * 2 ** failures, LONGEST_PAUSE_MS);
  return (
    <Image
      key={failures}
      source={{ uri }}
      onError={() => later(() => setFailures(failures + 1), pause)}
      resizeMode="cover"
      style={style}
    />
  );
}
