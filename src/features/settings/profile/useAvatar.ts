import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { createUserQueue, type Step, useWrite } from '@/core/requests';
import type { PickedImage } from '@/platform/imagePicker/interface';
import { uploadAvatar } from '../api';
import { pickPicture } from './pickPicture';

const AVATAR_SIZE = 1100;

/**
 * Uploads photos one after the other, so that an older photo cannot arrive last. The queue is not part of the hook,
 * because two pages use the hook, and either may close during an upload.
 */
const inTurn = createUserQueue();

export type Avatar = ReturnType<typeof useAvatar>;

/** The user's photo, and the two ways to replace it. */
export function useAvatar() {
  const { t, language } = useLanguageContext();
  const { user, changeUser } = useUserContext();
  const stored = user?.information.profile.avatarUrl;
  const { isBusy: isUploading, run } = useWrite('latestLast');
  // The picked file and its address at the service. While the profile has that address, the file itself is shown.
  const [uploaded, setUploaded] = useState<{ path: string; savedUrl: string }>();

  async function replacePhoto(source: 'camera' | 'library') {
    const image = await pickPicture(source, AVATAR_SIZE);
    if (!image) return;

    // The upload goes on after the screen has closed, when `useWrite` no longer calls `onDone`. So the profile is
    // changed here, and the message is shown here.
    async function upload({ mime, data, path }: PickedImage, step: Step) {
      const { savedUrl } = await uploadAvatar(mime, data, language);
      setUploaded({ path, savedUrl });
      await step(() => changeUser(async () => ({ profile: { avatarUrl: savedUrl } })));
      showMessage({ message: t.locale.p_avatar_success, type: 'success' });
    }
    await run((_, step) => inTurn(() => step(() => upload(image, step))), {
      logLine: `Avatar upload error (${source}):`,
      failureMessage: t.locale.p_avatar_error,
    });
  }

  return {
    avatarURL: uploaded?.savedUrl === stored ? uploaded?.path : stored,
    isUploading,
    takeAvatarPhoto: () => replacePhoto('camera'),
    pickAvatarFromLibrary: () => replacePhoto('library'),
  };
}
