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

/** The library's modal drops its content as it leaves, so that stands in an element of its own, which moves in and out. */
export const ModalWindow: ModalWindowComponent = ({ isSetAside, visible, children, ...props }) => {
  const [holder] = useState(() => (hasPage ? createHolder() : undefined));
  if (!holder)
    return (
      <Modal {...props} visible={visible}>
        {children}
      </Modal>
    );

  const fill = (slot: Element | null) => {
    // Put in once more, its frames would load again.
    if (!slot?.contains(holder)) slot?.append(holder);
    const layer = slot?.closest<HTMLElement>('body > div');
    layer?.style.removeProperty('visibility');
    // With a window that is set aside go those within it, whose layers stand beside its own.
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
