import type { TargetedEvent } from 'preact';

interface ServerPictureProps {
  src: string;
  class?: string | undefined;
}

/**
 * A picture that a server names, loaded when it comes near. Where it does not come its place stays empty,
 * without a browser's frame.
 */
export const ServerPicture = (props: ServerPictureProps) => (
  <img loading="lazy" {...props} alt="" onLoad={showIfThere} onError={showIfThere} />
);

function showIfThere({ type, currentTarget }: TargetedEvent<HTMLImageElement>) {
  currentTarget.style.visibility = type === 'error' ? 'hidden' : '';
}
