import { Colors, Images, type Picture } from '@/components';
import type { PaymentMethod } from '@/types/payment';

export type MethodView = {
  image: Picture;
  /** Of the frames and the ticked rows. */
  mainColor: string;
  /** Of the total and the pay button. */
  secondaryColor: string;
  /** Of texts on the main colour. */
  fontColor: string;
};

/** The screen takes on the colours of the chosen method. */
export const views: Record<PaymentMethod, MethodView> = {
  creditCard: {
    image: Images.creditCard,
    mainColor: Colors.positive,
    secondaryColor: Colors.positive,
    fontColor: Colors.light,
  },
  applePay: {
    image: Images.applePay,
    mainColor: Colors.applePayaSecondary,
    secondaryColor: Colors.applePayaMain,
    fontColor: Colors.light,
  },
  tamara: {
    image: Images.tamara,
    mainColor: Colors.tamaraMain,
    secondaryColor: Colors.tamaraSecondary,
    fontColor: Colors.dark,
  },
  stcPay: {
    image: Images.stcPay,
    mainColor: Colors.stcMain,
    secondaryColor: Colors.stcSecondary,
    fontColor: Colors.light,
  },
};
