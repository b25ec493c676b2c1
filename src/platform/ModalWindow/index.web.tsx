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

/** The library's modal drops its content as it closes. So the content has its own element, which moves in and out. */
export const ModalWindow: ModalWindowComponent = ({ isSetAside, visible, children, ...props }) => {
  const [holder] = useState(() => (hasPage ? createHolder() : undefined));
  if (!holder)
    return (
      <Modal {...props} visible={visible}>
        {children}
      </Modal>
    );

  const fill = (slot: Element | null) => {
    // If the element were put in again, the frames within it would load again.
    if (!slot?.contains(holder)) slot?.append(holder);
    const layer = slot?.closest<HTMLElement>('body > div');
    layer?.style.removeProperty('visibility');
    // The windows within a window are set aside with it. Their layers lie beside its own, so each is hidden by itself.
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
