import type messagesEnUS from './en-us';

export type MessageId = keyof typeof messagesEnUS;

/** Texts by message id, in ICU message syntax. */
export type MessageTable = Readonly<Partial<Record<MessageId, string>>>;

/** Reads on in plain text: what opens next is an argument, or its branch ends here. */
type InText<Text extends string> = Text extends `${infer Before}{${infer After}`
  ? Before extends `${string}}${infer Rest}`
    ? InArgument<`${Rest}{${After}`>
    : After extends `${infer Name}}${infer Rest}`
      ? Name extends `${infer Counted},${string}`
        ? Counted | (After extends `${string},${infer Body}` ? InArgument<Body> : never)
        : Name | InText<Rest>
      : never
  : never;

/** Reads on behind an argument's comma: what opens next is the text of a branch. */
type InArgument<Text extends string> = Text extends `${infer Before}{${infer After}`
  ? Before extends `${string}}${infer Rest}`
    ? InText<`${Rest}{${After}`>
    : InText<After>
  : never;

/** The names of a text's arguments, read from the English text. */
type ArgumentsOf<Id extends MessageId> = InText<(typeof messagesEnUS)[Id]>;

/** What a call must pass beside the id: nothing, or each argument of the text by its name. */
export type ValuesOf<Id extends MessageId, Value> = Id extends MessageId
  ? [ArgumentsOf<Id>] extends [never]
    ? []
    : [values: Record<ArgumentsOf<Id>, Value>]
  : never;
