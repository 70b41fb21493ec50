interface Screen {
  name: string;
  params: object;
}

let listener: (screen: Screen) => void = () => {};

/** Whoever walks through the app hears here where it leads. */
export const onScreenOpened = (open: (screen: Screen) => void) => {
  listener = open;
};

const navigation = { dispatch: (screen: Screen) => listener(screen), goBack() {} };

export const useNavigation = () => navigation;
export const CommonActions = {
  navigate: (name: string, params: object): Screen => ({ name, params }),
};
