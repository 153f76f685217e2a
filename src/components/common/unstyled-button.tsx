import { Pressable, type PressableProps } from '@/ruv/components/pressable';

/** A button that looks like what it holds. Words stand in the headings' font. */
export const UnstyledButton = Pressable.withConfig<PressableProps>({
  _text: { fontFamily: 'heading' },
});
