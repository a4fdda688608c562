import { useEffect, useRef, useState } from 'preact/hooks';
import {
  getAddressSuggestions,
  hasAddressFinder,
  type Suggestion,
} from '../../service/address-finder.ts';
import { getGooglePlace } from '../../service/places.ts';
import { emailSuggestions } from './email-hosts.ts';

const PAUSE_MS = 300;

export type SuggestionType = 'email' | 'address';

function ask(type: SuggestionType, text: string): Suggestion[] | Promise<Suggestion[]> {
  if (!text) return [];
  if (type === 'email') return emailSuggestions(text);
  return hasAddressFinder() ? getAddressSuggestions(text) : getGooglePlace(text);
}

const isFirstOfItsValue = ({ value }: Suggestion, place: number, all: readonly Suggestion[]) =>
  all.findIndex(other => other.value === value) === place;

/** Completions for the typed text, asked for after a pause. Overtaken answers are dropped. */
export function useSuggestions(type: SuggestionType) {
  const [list, setList] = useState<readonly Suggestion[]>([]);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const question = useRef(0);

  const stop = () => {
    clearTimeout(pause.current);
    question.current += 1;
  };
  const follow = (text: string) => {
    clearTimeout(pause.current);
    pause.current = setTimeout(async () => {
      question.current += 1;
      const asked = question.current;
      const found = await ask(type, text);
      if (asked === question.current) setList(found.filter(isFirstOfItsValue));
    }, PAUSE_MS);
  };
  const clear = () => {
    stop();
    setList([]);
  };
  useEffect(() => stop, []);
  return { list, follow, clear };
}
