/*
 * Shows a picture for a tournament from the static server, or nothing when none is named or
 * loading fails. pictureOf chooses the file and the shape that belongs to it.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { ENDPOINT } from '../../foundation/config/endpoints';
import { SIZES } from '../../foundation/constants/style';
import type { TournamentRecord } from '../../store/records/tournaments';
import { getImageAndMessageFromFooterMessage } from '../tournaments';

/**
 * Width by height: 390 wide makes a banner 280 high and a footer picture 380 high.
 */
const BANNER_RATIO = 39 / 28;
const FOOTER_RATIO = 39 / 38;

/**
 * A banner comes first; the footer message is looked into only when there is none.
 */
function pictureOf({ bannerImage, footerMessage }: NonNullable<TournamentRecord['metadata']>) {
  if (bannerImage) return { file: bannerImage, aspectRatio: BANNER_RATIO };
  const { image } = getImageAndMessageFromFooterMessage(footerMessage);
  return image ? { file: image, aspectRatio: FOOTER_RATIO } : undefined;
}

/** The operator's picture of a tournament, if it has one that can be had. */
export function TournamentPicture({ metadata = {} }: Pick<TournamentRecord, 'metadata'>) {
  // Stays set while the component is mounted, so a picture that failed is not asked for again.
  const [hasFailed, setHasFailed] = useState(false);
  const picture = pictureOf(metadata);
  if (!picture || hasFailed) return null;
  // The file name is encoded as a single path segment, so a slash or a space in it does not change
  // the address.
  const { file, aspectRatio } = picture;
  return (
    <Image
      source={{ uri: `${ENDPOINT.STATIC_API}/tournaments/${encodeURIComponent(file)}` }}
      onError={() => setHasFailed(true)}
      style={[styles.picture, { aspectRatio }]}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', borderRadius: SIZES.s_8 } });
