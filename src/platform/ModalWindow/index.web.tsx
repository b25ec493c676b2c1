import { useState } from 'react';
import { createPortal } from 'react-dom';
import { Modal } from 'react-native';
import { hasPage } from '../simulator/page';
import type { ModalWindowComponent } from './interface';
import { Pausable } from './Pausable';

function createHolder() {
  const holder = document.createElement('div');
  holder.style.cssText = 'display: flex; flex-direction: column; flex: 1; min-height: 0';
  return holder;
}

/**
 * In browsers, React Native's modal drops its content as it closes. So the content is rendered into a separate element,
 * which is kept and put back when the modal opens again.
 */
export const ModalWindow: ModalWindowComponent = ({ isSetAside, visible, children, ...props }) => {
  const [holder] = useState(() => (hasPage ? createHolder() : undefined));
  if (!holder)
    return (
      <Modal {...props} visible={visible}>
        {children}
      </Modal>
    );

  const fill = (slot: Element | null) => {
    // An element that is in place already is not put in again, as the frames within it would then reload.
    if (!slot?.contains(holder)) slot?.append(holder);
    const layer = slot?.closest<HTMLElement>('body > div');
    layer?.style.removeProperty('visibility');
    // When a window is set aside, React also runs this cleanup for the windows that were opened from it. Each hides its
    // own layer, because the layers lie side by side in the page, and not inside each other.
    return () => layer?.style.setProperty('visibility', 'hidden');
  };

  return (
    <>
      <Modal {...props} visible={visible && !isSetAside}>
        <div ref={fill} style={{ display: 'contents' }} />
      </Modal>
      <Pausable isPaused={isSetAside}>{createPortal(children, holder)}</Pausable>
    </>
  );
};
