import type { TargetedEvent } from 'preact';

interface ServerPictureProps {
  src: string;
  class?: string | undefined;
}

/**
 * A picture from a server's address, loaded when it is about to be scrolled into sight. If it can't be loaded, its
 * place stays empty, without the browser's frame.
 */
export const ServerPicture = (props: ServerPictureProps) => (
  <img loading="lazy" {...props} alt="" onLoad={showIfThere} onError={showIfThere} />
);

function showIfThere({ type, currentTarget }: TargetedEvent<HTMLImageElement>) {
  currentTarget.style.visibility = type === 'error' ? 'hidden' : '';
}
