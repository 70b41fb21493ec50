// Unit tests run without native modules; stand-ins for those that tests load belong here.
