import type { Component } from '../../engine/node/Component';

// biome-ignore lint/suspicious/noExplicitAny: guards fit methods of every shape
type Method = (this: any, ...args: any[]) => any;
type Guard = (target: object, name: string, descriptor: TypedPropertyDescriptor<Method>) => void;

/** Wraps a method; `guard` gets a store of its own for each object. */
function guarded<State>(
  start: () => State,
  guard: (method: Method, self: Component, args: unknown[], state: State) => unknown,
): Guard {
  return (_target, _name, descriptor) => {
    const method = descriptor.value!;
    const states = new WeakMap<object, State>();
    descriptor.value = function (this: Component, ...args: unknown[]) {
      let state = states.get(this);
      if (state === undefined) {
        state = start();
        states.set(this, state);
      }
      return guard(method, this, args, state);
    };
  };
}

/** The method runs only on a live component: replies and loads may arrive after the screen has closed. */
export const isComponentValid: Guard = guarded(
  () => null,
  (method, self, args) => (self.isValid ? method.apply(self, args) : undefined),
);

/** The first call runs; those within `ms` after it are dropped. */
export function throttle(ms: number): Guard {
  return guarded(
    () => ({ last: Number.NEGATIVE_INFINITY }),
    (method, self, args, state) => {
      const now = performance.now();
      if (now - state.last < ms) return undefined;
      state.last = now;
      return method.apply(self, args);
    },
  );
}

/** A burst of calls runs once, `ms` after the last of them, if the component is still there. */
export function debounce(ms: number): Guard {
  return guarded(
    () => ({ timer: undefined as ReturnType<typeof setTimeout> | undefined }),
    (method, self, args, state) => {
      clearTimeout(state.timer);
      state.timer = setTimeout(() => {
        if (self.isValid) method.apply(self, args);
      }, ms);
    },
  );
}
