import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { useWrite } from '@/core/requests';
import { uploadAvatar } from '../api';
import { pickPicture } from './pickPicture';

const AVATAR_SIZE = 1100;

export type Avatar = ReturnType<typeof useAvatar>;

/** The user's photo, and the two ways to replace it. */
export function useAvatar() {
  const { t, language } = useLanguageContext();
  const { user, reloadUser } = useUserContext();
  const stored = user?.information.profile.avatarUrl;
  const { isBusy: isUploading, run } = useWrite('supersedes');
  // The picked file stands in until the record names another photo.
  const [uploaded, setUploaded] = useState<{ path: string; replaces: typeof stored }>();

  async function replacePhoto(source: 'camera' | 'library') {
    const image = await pickPicture(source, AVATAR_SIZE);
    if (!image) return;

    // The upload outlasts the screen, and so must what follows it.
    const upload = async () => {
      await uploadAvatar(image.mime, image.data, language);
      setUploaded({ path: image.path, replaces: stored });
      showMessage({ message: t.locale.p_avatar_success, type: 'success' });
      void reloadUser();
    };
    await run(upload, { logLine: `Avatar upload error (${source}):`, failureMessage: t.locale.p_avatar_error });
  }

  return {
    avatarURL: uploaded && uploaded.replaces === stored ? uploaded.path : stored,
    isUploading,
    takeAvatarPhoto: () => replacePhoto('camera'),
    pickAvatarFromLibrary: () => replacePhoto('library'),
  };
}
