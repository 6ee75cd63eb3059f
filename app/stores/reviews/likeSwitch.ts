import { oneAtATime } from '@/rules/oneAtATime';

import { thisAccount } from '../user/state';

type Like = {
  isOn: () => boolean;
  show: (on: boolean) => void;
  /** Answers whether the server took it. */
  send: (on: boolean) => Promise<boolean>;
};

/**
 * A like that shows a tap at once. Taps are sent one after another, and once the last has been answered, the like is
 * what the server last took. Each tap answers whether it was taken.
 */
export function likeSwitch({ isOn, show, send }: Like) {
  const inTurn = oneAtATime();
  let underWay = 0;
  let taken = false;

  return async (): Promise<boolean> => {
    const isSame = thisAccount();
    const on = !isOn();
    if (underWay === 0) taken = !on;
    underWay += 1;
    show(on);
    const wasTaken = await inTurn(async () => isSame() && send(on));
    underWay -= 1;
    if (wasTaken) taken = on;
    if (underWay === 0 && isSame() && isOn() !== taken) show(taken);
    return wasTaken;
  };
}
