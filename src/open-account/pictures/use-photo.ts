import { useEffect, useState } from 'preact/hooks';

/**
 * An object URL of a picture in memory, while it is drawn. `giveUp` drops one that the web view can't
 * read.
 */
export function usePhoto(file: Uint8Array | null) {
  const [url, setUrl] = useState<string | null>(null);
  useEffect(() => {
    if (!file) return;
    const address = URL.createObjectURL(new Blob([file as BlobPart]));
    setUrl(address);
    return () => {
      URL.revokeObjectURL(address);
      setUrl(null);
    };
  }, [file]);
  return { url, giveUp: () => setUrl(null) };
}
