import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { LoadingAnimation } from '@/ui/base/LoadingAnimation';
import {
  createSelectObjectImageBase64ByImageId,
  createSelectObjectImageIsFetchingByImageId,
  requestObjectImagesBase64,
} from '../state/objectPictures';
import { ObjectPicture } from './pictures/ObjectPicture';

interface UploadedPictureProps {
  imageId: number;
  /** The size of the built-in fallback picture. */
  size: number;
}

/** An image uploaded by the account, fetched on first render. */
export function UploadedPictureConnected({ imageId, size }: UploadedPictureProps) {
  const dispatch = useDispatch();
  const uri = useSelector(createSelectObjectImageBase64ByImageId(imageId));
  const isFetching = useSelector(createSelectObjectImageIsFetchingByImageId(imageId));
  const isMissing = uri === '';
  useEffect(() => {
    if (isMissing) dispatch(requestObjectImagesBase64(imageId));
  }, [dispatch, imageId, isMissing]);

  if (isFetching) return <LoadingAnimation style={styles.loading} />;
  if (isMissing) return <ObjectPicture color="blue" size={size} type="van" />;
  // Android would otherwise decode it at full size, which takes 48 MB for a 12-megapixel photo.
  return <Image resizeMethod="resize" source={{ uri }} style={styles.picture} />;
}

const styles = StyleSheet.create({
  loading: { width: 30 },
  // Larger than the enclosing circle, which clips the corners.
  picture: { height: 72, width: 72 },
});
