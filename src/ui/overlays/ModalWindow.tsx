import { useEffect, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';

/** In the order of the requests. Only the first modal is open. */
const requests: (() => void)[] = [];

/**
 * A modal that waits until all earlier ones have closed. iOS refuses to present a modal over another
 * one, React Native does not retry, and the invisible modal would then block every touch. Closing is
 * not animated, because iOS also refuses while it lasts.
 */
export function ModalWindow({ visible = true, ...props }: Omit<ModalProps, 'animationType'>) {
  const [isFirst, setIsFirst] = useState(false);
  useEffect(() => {
    if (!visible) return;
    const open = () => setIsFirst(true);
    requests.push(open);
    requests[0]?.();
    return () => {
      setIsFirst(false);
      requests.splice(requests.indexOf(open), 1);
      requests[0]?.();
    };
  }, [visible]);
  return (
    <Modal
      {...props}
      navigationBarTranslucent
      statusBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      visible={Boolean(visible) && isFirst}
    />
  );
}
