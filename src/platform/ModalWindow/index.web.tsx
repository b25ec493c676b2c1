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
 * The library's modal drops its content as it closes. So the content is rendered into an element of its own, which is
 * put into the modal and taken out again.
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
    // Windows that were opened from this one are set aside with it. Their layers lie beside its layer, not inside it,
    // so each window has to hide its own layer.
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
